import { comingPage } from '@/components/ComingScreen';

export default comingPage('The page with answers to your questions');
