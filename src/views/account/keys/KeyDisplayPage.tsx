import { comingPage } from '@/components/ComingScreen';

export default comingPage('The page for your keys');
