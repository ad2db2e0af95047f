/*
 * Asks for the user's class and turns refusals and thrown errors alike into a result with a
 * reason.
 */
import { mainRoutes } from '@/api/contract/accountRoutes';
import { asUser } from '@/api/userTokenApi';

const fetchClassIndex = asUser(mainRoutes.classIndex);

const UNKNOWN_REASON = 'The class could not be fetched';

/** Which class the user has reached. Never rejects. */
export async function fetchAPIClass(
  userId: string,
  token: string,
): Promise<{ success: true; index: number } | { success: false; e: string }> {
  try {
    const { success, index, message } = (await fetchClassIndex(userId, token)).data;
    // With `||` an empty message gets the fallback too, so `e` always has text to show.
    return success ? { success, index } : { success, e: message || UNKNOWN_REASON };
  } catch (error) {
    return { success: false, e: (error instanceof Error && error.message) || UNKNOWN_REASON };
  }
}
