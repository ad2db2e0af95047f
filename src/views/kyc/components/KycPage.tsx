import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/components/AboveKeyboard';
import { BackArrow, PageBar } from '@/components/PageBar';
import { spacing } from '@/config/theme';
import { KycProgress } from './KycProgress';

interface KycPageProps {
  /** Without it there is no back arrow. */
  back?: () => void;
  stepKyc?: 1 | 2 | 3;
  children: ReactNode;
  /** The buttons, which stay in sight while the rest scrolls. */
  footer: ReactNode;
}

/** The frame of the flow's pages. */
export function KycPage({ back, stepKyc, children, footer }: KycPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <AboveKeyboard style={{ paddingTop: top, paddingBottom: bottom }}>
      <View>
        <PageBar start={back && <BackArrow onPress={back} />} />
        {stepKyc && (
          <View pointerEvents="none" style={styles.progress}>
            <KycProgress stepKyc={stepKyc} />
          </View>
        )}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.footer}>{footer}</View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  progress: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.block,
    paddingHorizontal: spacing.side,
    paddingBottom: spacing.side,
  },
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingTop: spacing.small,
    paddingBottom: spacing.side,
  },
});
