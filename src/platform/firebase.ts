import { initializeApp } from 'firebase/app'

const settings = import.meta.env

/** For browsers; phones find theirs in the file that the packed app carries. */
export const DefaultFirebaseOptions = {
  currentPlatform: {
    apiKey: settings.VITE_FIREBASE_API_KEY,
    projectId: settings.VITE_FIREBASE_PROJECT_ID,
    messagingSenderId: settings.VITE_FIREBASE_SENDER_ID,
    appId: settings.VITE_FIREBASE_APP_ID,
    measurementId: settings.VITE_FIREBASE_MEASUREMENT_ID,
  },
}

/** The same one at every call. */
export const firebaseApp = () => initializeApp(DefaultFirebaseOptions.currentPlatform)
