import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useAppDispatch } from '@/store';
import { type LandPopup, landMapActions } from '@/store/slices/orbisfeld';
import { LandSheet } from '@/views/land/components/LandSheet';

interface LandPanelProps extends Omit<ComponentProps<typeof LandSheet>, 'footer' | 'onClosed'> {
  /** The popup that the panel belongs to. It is removed once the panel has slid away. */
  name: LandPopup;
  /** Stands beside the close button. */
  note?: ReactNode;
}

/** A panel that the land menu opens over the map. */
export function LandPanel({ name, note, ...sheet }: LandPanelProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <LandSheet
      {...sheet}
      onClosed={() => dispatch(landMapActions.removePopup({ names: [name] }))}
      footer={(close) => (
        <View style={styles.footer}>
          {note && <View style={styles.note}>{note}</View>}
          <AppButton
            title={t('Close')}
            type={BUTTON_TYPE.cancel}
            onPress={close}
            bgStyle={styles.close}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.medium,
    padding: spacing.block,
  },
  note: { flex: 1 },
  close: { marginHorizontal: 0 },
});
