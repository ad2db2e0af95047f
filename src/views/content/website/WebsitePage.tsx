import { comingPage } from '@/components/ComingScreen';

export default comingPage('The page about our website');
