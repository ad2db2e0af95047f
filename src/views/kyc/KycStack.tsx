import { comingPage } from '@/components/ComingScreen';

export default comingPage('Identity verification');
