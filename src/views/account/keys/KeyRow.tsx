import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppText } from '@/components/AppText';
import { PressArea } from '@/components/PressArea';
import { colors, fontSize, spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import eye from '@/static/images/profile/show.png';

interface KeyRowProps {
  /** Already translated. */
  title: string;
  value: string;
  /** Shows the value only once the user has pressed it. */
  isSecret?: boolean;
}

export function KeyRow({ title, value, isSecret = false }: KeyRowProps) {
  const { t } = useTranslation();
  const [isHidden, setIsHidden] = useState(isSecret);
  return (
    <>
      <AppText size="body" style={styles.title}>
        {title}
      </AppText>
      {isHidden ? (
        <PressArea
          accessibilityLabel={`${t('View_more')}: ${title}`}
          onPress={() => setIsHidden(false)}
          style={[styles.box, styles.hidden]}
        >
          <Image source={eye} style={styles.eye} />
        </PressArea>
      ) : (
        // Not in the button: Android would go on telling its label in place of the key.
        <View style={styles.box}>
          <AppText numberOfLines={3} style={styles.value}>
            {value}
          </AppText>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: spacing.small },
  box: {
    alignItems: 'flex-start',
    justifyContent: 'flex-start',
    minHeight: 90,
    marginBottom: spacing.block,
    padding: spacing.small,
    borderWidth: 1,
    borderRadius: 11,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  hidden: { alignItems: 'center', justifyContent: 'center' },
  eye: { width: 30, height: 30 },
  value: { width: '100%', fontSize: fontSize.body, lineHeight: 24 },
});
