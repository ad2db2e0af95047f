import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { HtmlText } from '@/components/html/HtmlText';
import { PressArea } from '@/components/PressArea';
import { colors, fontSize, fontWeight, spacing } from '@/config/theme';
import closed from '@/static/images/content/closed.png';
import open from '@/static/images/content/open.png';

interface FaqItemProps {
  title: string;
  /** HTML */
  content: string;
  isOpen: boolean;
  onPress: () => void;
}

/** An item of the FAQ's accordion: a question, with its answer below while it is open. */
export const FaqItem = ({ title, content, isOpen, onPress }: FaqItemProps) => (
  <View style={styles.item}>
    <PressArea aria-expanded={isOpen} onPress={onPress} style={styles.question}>
      <AppText tone={isOpen ? 'action' : 'text'} style={styles.title}>
        {title}
      </AppText>
      <Image source={isOpen ? open : closed} style={styles.marker} />
    </PressArea>
    {isOpen && (
      <View style={styles.answer}>
        <HtmlText html={content} textStyle={styles.text} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  item: {
    // The first line lies above the list, where it is cut off.
    top: -1,
    paddingHorizontal: spacing.block,
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  question: { flexDirection: 'row', gap: spacing.small },
  title: { flex: 1, marginVertical: 15, fontSize: fontSize.body, fontWeight: fontWeight.strong },
  marker: { width: 20, height: 20 },
  answer: { paddingBottom: spacing.hair },
  text: { fontSize: 15, color: colors.quiet },
});
