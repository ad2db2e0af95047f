import { type NoticeAnswer, noticePath } from '@/api/contract/notices';
import { route } from '@/api/contract/route';
import { SERVICE_PATHS } from '@/config/servicePaths';
import { on, type Service } from '../server/service';
import { NOTICES } from './notices';

const noticesRoute = route<NoticeAnswer>()(noticePath(':language', ':storedCount{[0-9]+}'), {});

export const noticeService: Service = {
  at: SERVICE_PATHS.notice,
  operations: [
    on(noticesRoute, ({ parts }) => {
      const notices = NOTICES.get(parts.language ?? '') ?? [];
      const news = Math.max(notices.length - Number(parts.storedCount), 0);
      return { success: true, data: notices.slice(0, news) };
    }),
  ],
};
