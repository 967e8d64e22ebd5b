// The browser's copies of Roboto, and the files of the package that they are cut from.
export const fonts = {
  'Roboto-Regular': '400Regular/Roboto_400Regular',
  'Roboto-Medium': '500Medium/Roboto_500Medium',
  'Roboto-Bold': '700Bold/Roboto_700Bold',
  'Roboto-Italic': '400Regular_Italic/Roboto_400Regular_Italic',
  'Roboto-BoldItalic': '700Bold_Italic/Roboto_700Bold_Italic',
};
