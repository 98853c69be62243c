/** How bright the eye finds a colour like "#ff5722": 0 is black, 1 is white. */
export function luminance(colour: string) {
  const [red, green, blue] = [1, 3, 5].map(at => {
    const part = Number.parseInt(colour.slice(at, at + 2), 16) / 255
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
  }) as [number, number, number]
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

export const LumoColorUtils = {
  /** The theme's leading colour, or black where that is too bright to be read on white. */
  colorPrimaryTextWithWhiteBackground() {
    const brand = getComputedStyle(document.documentElement).getPropertyValue('--brand').trim()
    return luminance(brand) > 0.5 ? '#000000' : brand
  },
}
