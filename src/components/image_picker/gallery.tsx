/*
 * Puts the picture fields on one page, with plain React state where a form would have a record.
 * What a field reports goes into that state and comes back to it as `images` or `imageUrl`. The
 * contract strip has a fixed list instead and its reports are dropped.
 */
import { useState } from 'react'
import { Section } from '~/kit/scaffold/section'
import { ImagePickerSingle, TakePicture } from './image_picker_single'
import type { ImageData } from './select_image_controller'
import { SelectImages } from './select_images'

export default function Gallery() {
  // Receives failed pictures too. Addresses that the strip already knows do not reset it when they
  // come back.
  const [images, setImages] = useState<ImageData[]>([])
  const [card, setCard] = useState<string | null>(null)
  const [face, setFace] = useState<string | null>(null)
  return (
    <>
      <Section title="SelectImages">
        <SelectImages title="Ảnh phòng trọ" images={images} type="MO_POST_FILES_FOLDER" doneUpload={setImages} />
        <SelectImages
          title="Ảnh hợp đồng"
          images={[{ linkImage: '/sandbox/files/drawn/room/bed/306.jpg' }, { linkImage: '/assets/none.jpg' }]}
          type="CONTRACT_FILES_FOLDER"
          doneUpload={() => {}}
        />
      </Section>
      <Section title="ImagePickerSingle, TakePicture">
        <div style={{ display: 'flex', gap: 16 }}>
          <ImagePickerSingle height={96} width={128} imageUrl={card} onChange={setCard} type="RENTER_FILES_FOLDER" />
          <TakePicture height={128} width={96} imageUrl={face} onChange={setFace} />
        </div>
      </Section>
    </>
  )
}
