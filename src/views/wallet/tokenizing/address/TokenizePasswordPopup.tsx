import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { WalletAddressRecord } from '@/api/contract/tokenizingRoutes';
import { tokenizingApi } from '@/api/tokenizingApi';
import { AnnouncedText } from '@/components/AnnouncedText';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { AppText } from '@/components/AppText';
import { LoadingModal } from '@/components/LoadingModal';
import { TextField } from '@/components/TextField';
import { spacing } from '@/config/theme';
import { useTranslation } from '@/locales/useTranslation';
import { useSession } from '@/store/useSession';
import { PasswordPromptModal } from '@/views/account/passwordPrompt/PasswordPromptModal';
import { WalletConfirmDialog } from '@/views/wallet/components/WalletConfirmDialog';
import { Card, FormPage } from '@/views/wallet/tokenizing/FormPage';
import { usePasswordRetry } from '@/views/wallet/tokenizing/usePasswordRetry';
import { validateWalletAddress } from './validateWalletAddress';

interface TokenizePasswordPopupProps {
  verifySuccess: (wallet: WalletAddressRecord) => void;
}

/** Registers the outside address, by the password. */
export function TokenizePasswordPopup({ verifySuccess }: TokenizePasswordPopupProps) {
  const { t } = useTranslation();
  const session = useSession();
  const [address, setAddress] = useState('');
  const [fault, setFault] = useState<string>();
  const [isConfirming, setIsConfirming] = useState(false);
  const { busy, run, prompt } = usePasswordRetry(async (password) =>
    verifySuccess(await tokenizingApi.registerWalletAddress(session, password, address)),
  );

  const submit = () => {
    const found = validateWalletAddress(address);
    setFault(found);
    setIsConfirming(found === undefined);
  };

  return (
    <FormPage>
      <AppText size="body" tone="quiet">
        {t('tokenizing.meaning')}
      </AppText>
      <Card>
        <AppText caption>Your outside wallet address</AppText>
        <TextField
          value={address}
          // A copied address often ends in a line break.
          onChangeText={(typed) => {
            setAddress(typed.trim());
            setFault(undefined);
          }}
          onSubmitEditing={submit}
          placeholder="0x…"
          accessibilityLabel="Your outside wallet address"
          error={fault}
          testID="walletAddress"
        />
        {fault && (
          <AnnouncedText size="tiny" tone="danger">
            {fault}
          </AnnouncedText>
        )}
        <AppText size="small" tone="coin">
          Tokens sent to a wrong address are lost.
        </AppText>
        <AppText size="small" tone="quiet">
          Copy the address, don’t type it.
        </AppText>
        <AppText size="small" tone="quiet">
          We check it first. Look here again later.
        </AppText>
      </Card>
      <AppButton
        title={t('Register')}
        type={BUTTON_TYPE.submit}
        size="page"
        onPress={submit}
        testID="registerAddress"
      />
      <WalletConfirmDialog
        isVisible={isConfirming}
        title="Register address"
        message="Is this the address of your own wallet?"
        cancel={{ text: t('Cancel'), onPress: () => setIsConfirming(false) }}
        confirm={{
          text: t('Confirm'),
          onPress: (password) => {
            setIsConfirming(false);
            run(password);
          },
        }}
      >
        <AppText weight="strong" style={styles.address}>
          {address}
        </AppText>
      </WalletConfirmDialog>
      <PasswordPromptModal {...prompt} />
      <LoadingModal isLoading={busy} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ address: { margin: spacing.block, textAlign: 'center' } });
