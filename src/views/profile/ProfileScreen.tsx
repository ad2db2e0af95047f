import { comingPage } from '@/components/ComingScreen';

export default comingPage('Your profile');
