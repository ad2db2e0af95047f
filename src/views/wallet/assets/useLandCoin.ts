import { useAppDispatch } from '@/store';
import { useActionListener } from '@/store/actionListeners';
import { gameActions } from '@/store/game/gameActions';
import { showRequestError } from '@/store/showError';
import { useSession } from '@/store/useSession';

/**
 * Gives a function that asks the game's service how much lKova the user has to buy land. Each answer goes
 * to `keep`, also one that another screen has asked for.
 */
export function useLandCoin(keep: (balance: number) => void): () => void {
  const dispatch = useAppDispatch();
  const { userId, token } = useSession();
  useActionListener('SUCCESS_GET_L2', ({ getL2Coin: answer }) => {
    if (answer?.success) keep(answer.data.balance);
    else showRequestError(dispatch, { response: { status: 200, data: answer } });
  });
  useActionListener('ERROR_GET_L2', ({ err: response }) =>
    showRequestError(dispatch, { response }),
  );
  return () => dispatch(gameActions.getL2Infor({ userId, token }));
}
