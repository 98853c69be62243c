/*
 * Draws services as a list of tiles, each with icon, name and price. The handlers that are passed
 * decide what a tile can do: `onPressed` turns its face into a button, the other two add small
 * buttons of their own. With none of them the list is only for reading.
 */
import { MdClose, MdEdit } from 'react-icons/md'
import type { Service } from '~/model/service'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './service.module.css'

/** "3.500đ/kWh"; a long unit goes into a line of its own. */
export const ServicePrice = ({ service, currency = 'đ' }: { service: Service; currency?: string }) => (
  <>
    {LumoStringUtils.convertToMoney(service.serviceCharge ?? 0)}
    {currency}/
    <wbr />
    {service.serviceUnit}
  </>
)

/** Stored by its path among the app's own pictures. */
export const ServiceIcon = ({ service, size = 25 }: { service: Service; size?: number }) => (
  <span className={styles.icon} style={{ width: size, height: size }}>
    {service.serviceIcon && <img src={`/${service.serviceIcon}`} width={size} height={size} alt="" />}
  </span>
)

interface ServiceTilesProps {
  services: readonly Service[] | null
  /**
   * Gets the service itself, while the other two get its position, since a name may occur twice
   * and an id may be missing.
   */
  onPressed?: (service: Service) => void
  onFixPrice?: (at: number) => void
  onRemove?: (at: number) => void
}

/** Services with their prices, three in a row where they fit. */
export const ServiceTiles = ({ services, onPressed, onFixPrice, onRemove }: ServiceTilesProps) => {
  // A missing list and an empty one both draw nothing, not even an empty `ul`.
  if (!services?.length) return null
  return (
    <ul className={styles.tiles}>
      {services.map((service, at) => {
        // Made once for both kinds of face. The price and remove buttons stand beside the face,
        // not in it, because HTML allows no button inside another.
        const content = (
          <>
            <ServiceIcon service={service} />
            <span className={styles.name}>{service.serviceName}</span>
            <b className={styles.price}>
              <ServicePrice service={service} />
            </b>
          </>
        )
        // With positions as keys, removing the first of three tiles makes React reuse items 0 and
        // 1 with new contents. The tile components hold no state that could stay behind with the
        // wrong service.
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: two services may share their name, and new ones have no id
          <li key={at} className={styles.tile}>
            {onPressed ? (
              <button type="button" className={styles.face} onClick={() => onPressed(service)}>
                {content}
              </button>
            ) : (
              <div className={styles.face}>{content}</div>
            )}
            {onFixPrice && (
              <button
                type="button"
                className={styles.fix}
                aria-label={`Sửa giá ${service.serviceName ?? ''}`}
                onClick={() => onFixPrice(at)}
              >
                <MdEdit />
              </button>
            )}
            {onRemove && (
              <button
                type="button"
                className={styles.remove}
                aria-label={`Bỏ ${service.serviceName ?? ''}`}
                onClick={() => onRemove(at)}
              >
                <MdClose />
              </button>
            )}
          </li>
        )
      })}
    </ul>
  )
}
