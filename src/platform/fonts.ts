// Puts the Roboto faces under the names of `core/look/Fonts.ts`.
import regular from '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf';
import regularItalic from '@expo-google-fonts/roboto/400Regular_Italic/Roboto_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf';
import bold from '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf';
import boldItalic from '@expo-google-fonts/roboto/700Bold_Italic/Roboto_700Bold_Italic.ttf';
import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import { FontFamily } from '@/core/look/Fonts';

/** True once text can be drawn. A failure counts too: the phone's own font is better than no text. */
export function useFontsReady(): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    loadAsync({ [FontFamily.regular]: regular, [FontFamily.medium]: medium, [FontFamily.bold]: bold })
      .catch(() => {})
      .then(() => {
        setReady(true);
        return loadAsync({ [FontFamily.regularItalic]: regularItalic, [FontFamily.boldItalic]: boldItalic });
      })
      .catch(() => {});
  }, []);
  return ready;
}
