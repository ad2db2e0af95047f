/*
 * Opens the shared transfer pages for the coin `sKova`.
 */
import { transferKinds } from '@/views/wallet/transfer/transferKinds';
import { TransferPages } from './TransferPages';

export default function TransferScreen() {
  return <TransferPages kind={transferKinds.sKova} />;
}
