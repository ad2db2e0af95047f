import { useFetched } from '@/components/useFetched';
import { useSession } from '@/store/useSession';
import { loadTokenizingStep, type TokenizingStep } from './loadTokenizingStep';

/** How far the user is. It is fetched each time the form opens, and polled while an address is checked. */
export function useTokenizingStep() {
  const session = useSession();
  return useFetched<TokenizingStep>('tokenizing', () => loadTokenizingStep(session), {
    changesSoon: (step) => step.status === 'REGISTED' && !step.wallet.confirmed,
  });
}
