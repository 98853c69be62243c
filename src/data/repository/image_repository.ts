/*
 * Uploads an image or a video together with its type and reads the data of the reply as text.
 */
import { LumoService } from '~/data/remote/clients'
import { dataOf } from '~/data/remote/reply'
import { keys } from '~/data/remote/rest_client'
import { text } from '~/model/record'

/**
 * The file goes under a key of its own, image or video, so the two entries differ in key as well
 * as path.
 */
export const ImageRepository = {
  uploadImage: LumoService.repeatable('user/images', dataOf(text), keys('image type')),
  uploadVideo: LumoService.repeatable('user/videos', dataOf(text), keys('video type')),
}
