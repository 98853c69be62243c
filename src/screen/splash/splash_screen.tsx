export default function SplashScreen() {
  return <p>Stavira</p>
}
