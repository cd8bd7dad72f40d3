import { setStringAsync } from 'expo-clipboard'

export const clipboard = {
  write: async (text: string) => {
    await setStringAsync(text)
  }
}
