/*
 * Opens the shared transfer pages for the coin `cKova`.
 */
import { transferKinds } from '@/views/wallet/transfer/transferKinds';
import { TransferPages } from './TransferPages';

export default function CKovaTransferScreen() {
  return <TransferPages kind={transferKinds.cKova} />;
}
