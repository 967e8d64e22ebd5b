// What the shop does, in four pictures.
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { LoginImageFour, LoginImageOne, LoginImageThree, LoginImageTwo } from '@/core/look/loginImages';
import { screenHeight, screenWidth } from '@/core/look/sizes';
import { Picture } from '@/platform/Picture';
import { EndToEndCarousel } from './EndToEndCarousel';

const PICTURES = [LoginImageOne, LoginImageTwo, LoginImageThree, LoginImageFour];
const PICTURE_HEIGHT = screenWidth * 1.429 - 16;
const isWide = screenWidth / screenHeight >= 0.55;

export function LoginCarouselView({ onFirstPicture }: { onFirstPicture: () => void }) {
  const [currentIndex, setCurrentIndex] = useState(0);
  const isFocused = useIsFocused();
  return (
    <View style={[styles.place, isWide && styles.wide]}>
      <View style={styles.pictures}>
        <View style={styles.whole}>
          <EndToEndCarousel
            data={PICTURES}
            itemWidth={screenWidth}
            autoplay={isFocused}
            autoplayInterval={5000}
            setIndex={setCurrentIndex}
            renderItem={(picture) => (
              <Picture
                source={picture}
                onLoad={picture === LoginImageOne ? onFirstPicture : undefined}
                style={styles.picture}
              />
            )}
          />
        </View>
      </View>
      <View style={styles.dots}>
        {PICTURES.map((_, index) => (
          <View key={index} style={[styles.dot, index === currentIndex && styles.current]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  wide: { maxHeight: '69%', marginTop: -10 },
  // On a short screen they lose some of their sky.
  pictures: { flexShrink: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  whole: { height: PICTURE_HEIGHT },
  picture: { width: screenWidth, height: PICTURE_HEIGHT },
  dots: { flexDirection: 'row', justifyContent: 'center', paddingTop: 10 },
  dot: {
    width: 10,
    height: 10,
    marginHorizontal: 3,
    borderRadius: 5,
    backgroundColor: Colors.whiteSearchAddress,
  },
  current: { backgroundColor: Colors.frogGreen },
});
