/** The picture that the system shows from the first moment on: `keep` it until there is a page, then `hide` it. */
export { hide, preventAutoHideAsync as keep } from 'expo-splash-screen';
