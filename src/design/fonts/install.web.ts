const faces: Record<string, string> = {
  'Poppins-SemiBold': require('@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf'),
  'Poppins-Regular': require('@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf'),
  'Inter-Regular': require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  'Mulish-Bold': require('@expo-google-fonts/mulish/700Bold/Mulish_700Bold.ttf'),
  'Mulish-SemiBold': require('@expo-google-fonts/mulish/600SemiBold/Mulish_600SemiBold.ttf'),
  'Mulish-Medium': require('@expo-google-fonts/mulish/500Medium/Mulish_500Medium.ttf'),
  'Mulish-Regular': require('@expo-google-fonts/mulish/400Regular/Mulish_400Regular.ttf'),
  'Mulish-Light': require('@expo-google-fonts/mulish/300Light/Mulish_300Light.ttf')
}

// Browsers load a font when a text first needs it, and show the text in another font until then. Each font is declared
// for all weights, so that browsers don't add artificial bold.
const style = document.createElement('style')
style.textContent = Object.entries(faces)
  .map(([family, url]) => `@font-face{font-family:'${family}';src:url('${url}');font-weight:100 900;font-display:swap}`)
  .join('')
document.head.append(style)
