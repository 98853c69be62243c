import { LumoEmptyAvata } from '~/kit/empty/lumo_empty_avatar'
import { NetworkImage } from './network_image'

/** A person's round picture, or the grey figure where there is none. */
export const Avatar = ({ src, size = 40, alt }: { src?: string | null; size?: number; alt?: string }) => (
  <NetworkImage
    src={src}
    reduce
    alt={alt}
    width={size}
    height={size}
    radius="50%"
    empty={<LumoEmptyAvata width={size} height={size} />}
  />
)
