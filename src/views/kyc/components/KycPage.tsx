import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/IconButton';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { kycActionImages } from '../kycActionImages';
import { KycProgress } from './KycProgress';

interface KycPageProps {
  /** Without it there is no back arrow. */
  back?: () => void;
  stepKyc?: 1 | 2 | 3;
  /** For a page that scrolls only a part of its content. */
  isFixed?: boolean;
  children: ReactNode;
  /** The buttons, which stay in sight while the rest scrolls. */
  foot: ReactNode;
}

/** The frame of the flow's pages. */
export function KycPage({ back, stepKyc, isFixed, children, foot }: KycPageProps) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.header}>
        {back && (
          <View style={styles.back}>
            <IconButton
              source={kycActionImages.iconBack}
              width={30}
              height={30}
              mirrors
              label={t('Back')}
              onPress={back}
            />
          </View>
        )}
        {stepKyc && <KycProgress stepKyc={stepKyc} />}
      </View>
      {isFixed ? (
        <View style={[styles.content, styles.fixed]}>{children}</View>
      ) : (
        <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      )}
      <View style={styles.foot}>{foot}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { minHeight: 50, alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', start: 10 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.block,
    paddingHorizontal: spacing.side,
    paddingBottom: spacing.side,
  },
  fixed: { flex: 1, justifyContent: 'flex-start' },
  foot: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingTop: spacing.small,
    paddingBottom: spacing.side,
  },
});
