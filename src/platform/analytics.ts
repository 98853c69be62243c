export async function startAnalytics() {
  if (!import.meta.env.VITE_FIREBASE_MEASUREMENT_ID) return
  const [{ getAnalytics, isSupported }, { firebaseApp }] = await Promise.all([import('firebase/analytics'), import('./firebase')])
  if (await isSupported()) getAnalytics(firebaseApp())
}
