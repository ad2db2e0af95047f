import type { ImageSourcePropType } from 'react-native';
import {
  FACEBOOK_QUANDREL_PAGE,
  INSTAGRAM_QUANDREL_PAGE,
  KAKAOTALK_QUANDREL_GROUP,
  TELEGRAM_QUANDREL_PAGE,
  TWITTER_QUANDREL_PAGE,
  YOUTUBE_QUANDREL_CHANNEL,
} from '@/config/generalConstants';
import drawerFacebook from '@/static/icons/drawer-facebook.png';
import drawerInstagram from '@/static/icons/drawer-instagram.png';
import drawerKakaotalk from '@/static/icons/drawer-kakaotalk.png';
import drawerTelegram from '@/static/icons/drawer-telegram.png';
import drawerTwitter from '@/static/icons/drawer-twitter.png';
import drawerYoutube from '@/static/icons/drawer-youtube.png';
import homeFacebook from '@/static/icons/home-facebook.png';
import homeInstagram from '@/static/icons/home-instagram.png';
import homeKakaotalk from '@/static/icons/home-kakaotalk.png';
import homeTelegram from '@/static/icons/home-telegram.png';
import homeTwitter from '@/static/icons/home-twitter.png';
import homeYoutube from '@/static/icons/home-youtube.png';

interface SocialNetwork {
  name: string;
  address: string;
  icons: Record<'home' | 'drawer', ImageSourcePropType>;
}

/** Our pages on the social networks, which the home page and its drawer link to. */
export const SOCIAL_NETWORKS: readonly SocialNetwork[] = [
  {
    name: 'Facebook',
    address: FACEBOOK_QUANDREL_PAGE,
    icons: { home: homeFacebook, drawer: drawerFacebook },
  },
  {
    name: 'Instagram',
    address: INSTAGRAM_QUANDREL_PAGE,
    icons: { home: homeInstagram, drawer: drawerInstagram },
  },
  {
    name: 'Twitter',
    address: TWITTER_QUANDREL_PAGE,
    icons: { home: homeTwitter, drawer: drawerTwitter },
  },
  {
    name: 'YouTube',
    address: YOUTUBE_QUANDREL_CHANNEL,
    icons: { home: homeYoutube, drawer: drawerYoutube },
  },
  {
    name: 'Telegram',
    address: TELEGRAM_QUANDREL_PAGE,
    icons: { home: homeTelegram, drawer: drawerTelegram },
  },
  {
    name: 'KakaoTalk',
    address: KAKAOTALK_QUANDREL_GROUP,
    icons: { home: homeKakaotalk, drawer: drawerKakaotalk },
  },
];
