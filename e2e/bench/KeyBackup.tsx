/*
 * Stores a key record on request and shows the certificate backup offer anew at each press of a
 * button. The record comes from outside through a global function, which fills the account in the
 * store, the key-value store and the key file. A flow has to await that function before it presses
 * Visit, so that the offer finds everything in place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KeyFileRecord } from '@/api/contract/records';
import { OverlayLayer } from '@/app/overlay/OverlayLayer';
import { AppButton, BUTTON_TYPE } from '@/components/AppButton';
import { Ground } from '@/components/Ground';
import { STORAGE_KEYS } from '@/config/storageKeys';
import { spacing } from '@/config/theme';
import { saveKeyFile } from '@/helpers/keyFile';
import { keyValueStore } from '@/helpers/keyValueStore';
import { accountActions } from '@/store/actionCreators';
import { store } from '@/store/store';
import { CertificateBackupModal } from '@/views/home/backup/CertificateBackupModal';
import { Providers } from './Providers';

/** What a registration leaves on a phone. */
async function holdKeys(record: KeyFileRecord): Promise<void> {
  const { account, publicKey, privateKey } = record;
  store.dispatch(accountActions.updateAccount({ userId: account, publicKey }));
  // The private key goes to the key-value store and the key file, not into the account that was
  // dispatched above.
  await keyValueStore.set(STORAGE_KEYS.USER_PRIVATE_KEY, privateKey);
  await saveKeyFile(record);
}
// Runs on import, so the function can be called from the browser's page as soon as the module has
// loaded.
Object.assign(globalThis, { holdKeys });

function Page() {
  // Serves as the `key` of the modal: going from 1 to 2 unmounts the old one and mounts another
  // with fresh state. At 0 there is no modal.
  const [visit, setVisit] = useState(0);
  return (
    <OverlayLayer>
      <View style={styles.page}>
        <Ground />
        <AppButton
          title="Visit"
          type={BUTTON_TYPE.cancel}
          size="page"
          onPress={() => setVisit(visit + 1)}
        />
      </View>
      {visit > 0 && <CertificateBackupModal key={visit} />}
    </OverlayLayer>
  );
}

/** The offer to back up the key file, as each visit to the home page makes it. */
export default function KeyBackup() {
  return <Providers page={Page} />;
}

const styles = StyleSheet.create({ page: { flex: 1, padding: spacing.side } });
