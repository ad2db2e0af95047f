import { comingPage } from '@/components/ComingScreen';

export default comingPage('The page to withdraw your verification');
