/** A browser asks by itself. The phone's file would bring the whole of React Native along. */
export async function askForCamera() {}
export async function askForCheck() {}
