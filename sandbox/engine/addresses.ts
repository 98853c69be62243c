/** Pictures are stored without the host, which is another one for a phone. */
export const withHost = (json: string, isSecure: boolean, host: unknown) =>
  json.replace(/"(?=\/(sandbox\/files|assets)\/)/g, `"${isSecure ? 'https' : 'http'}://${host}`)
export const withoutHost = (json: string) => json.replace(/"https?:\/\/[^"/]+(?=\/(sandbox\/files|assets)\/)/g, '"')
