import { useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors } from '@/config/theme';

const PAGES = [
  { title: 'First', color: colors.card },
  { title: 'Second', color: colors.raised },
] as const;

/** Two empty pages to swipe between. While the user swipes, their titles fade into each other. */
export default function TwoTabView() {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const pages = useRef<ScrollView>(null);
  const [offset] = useState(() => new Animated.Value(0));

  const titles = PAGES.map(({ title }, at) => {
    const opacity = offset.interpolate({
      inputRange: [0, width],
      outputRange: at === 0 ? [1, 0.5] : [0.5, 1],
      extrapolate: 'clamp',
    });
    return (
      <PressArea
        key={title}
        onPress={() => pages.current?.scrollTo({ x: at * width })}
        style={styles.tabItem}
      >
        <Animated.View style={{ opacity }}>
          <AppText>{title}</AppText>
        </Animated.View>
      </PressArea>
    );
  });
  return (
    <View style={[styles.container, { paddingTop: top }]}>
      <View style={styles.tabBar}>{titles}</View>
      <Animated.ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: true,
        })}
      >
        {PAGES.map(({ title, color }) => (
          <View key={title} style={[styles.page, { width, backgroundColor: color }]} />
        ))}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.ground },
  tabBar: { flexDirection: 'row' },
  tabItem: { flex: 1, padding: 16 },
  page: { flexGrow: 1 },
});
