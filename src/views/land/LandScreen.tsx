import { comingPage } from '@/components/ComingScreen';

export default comingPage('The land map');
