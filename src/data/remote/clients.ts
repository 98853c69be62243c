import { isDevelopment } from './development'
import { send } from './pipeline'
import { RestClient } from './rest_client'

/** The main back-end: nearly everything. */
export const LumoService = new RestClient(request =>
  send(isDevelopment() ? import.meta.env.VITE_API_MAIN_DEV : import.meta.env.VITE_API_MAIN, request),
)
/** The second one: wallet, identity checks, the administrators' dashboard. */
export const LumoService2 = new RestClient(request =>
  send(isDevelopment() ? import.meta.env.VITE_API_SECOND_DEV : import.meta.env.VITE_API_SECOND, request),
)
