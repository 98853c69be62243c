/** What index.html shows before the first script; it stays on top until the app stands behind it. */
const intro = document.querySelector('.splash')

/** The town appears around the logo: its picture covers the page just as the drawing does. */
export function showTown() {
  if (!intro?.isConnected) return // too late
  const town = new Image()
  town.src = '/assets/intro.jpg'
  town.alt = ''
  intro.prepend(town)
}
export const endIntro = () => intro?.remove()
