import type { HttpAnswer } from '@/api/contract/outcome';
import type { Done } from '@/api/contract/route';

/** Any other answer ends the wait and changes nothing. */
export const succeeded = ({ status, data }: HttpAnswer<Done>): boolean =>
  status === 200 && data.success === true;
