import { isDevelopment } from './development'
import { send } from './pipeline'
import { RestClient } from './rest_client'

const mainAddress = () => (isDevelopment() ? import.meta.env.VITE_API_MAIN_DEV : import.meta.env.VITE_API_MAIN)

/** The main back-end: nearly everything. */
export const LumoService = new RestClient('main', request => send(mainAddress(), request))
/** The same for what goes without a login: a session that has ended can neither fail it nor be ended by it. */
export const LumoServiceForAll = new RestClient('main', request => send(mainAddress(), request, null))
/** The second one: wallet, identity checks, the administrators' dashboard. */
export const LumoService2 = new RestClient('second', request =>
  send(isDevelopment() ? import.meta.env.VITE_API_SECOND_DEV : import.meta.env.VITE_API_SECOND, request),
)
