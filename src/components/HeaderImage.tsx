import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

/** The large picture that says what a form is about. */
export function HeaderImage({ image }: { image: ImageSourcePropType }) {
  return (
    <View style={styles.container}>
      <Image source={image} resizeMode="contain" style={styles.image} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    width: 200,
    height: 200,
    margin: 5,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  image: { width: '80%', height: '80%' },
});
