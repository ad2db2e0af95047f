/*
 * Gathers the portraits of the team page under the names by which the chapter texts refer to them.
 * The images are imported one by one because the bundler has to know each file when it builds the
 * app, so a path can't be put together from a name at run time. A new portrait needs its import
 * and its entry in the object, and then an element in the team chapter to be shown. The English
 * text states the number of people, 23, in words of its own, so it has to change as well.
 */
import alma from '@/static/images/teams/alma.png';
import bruno from '@/static/images/teams/bruno.png';
import chiara from '@/static/images/teams/chiara.png';
import daniel from '@/static/images/teams/daniel.png';
import elif from '@/static/images/teams/elif.png';
import femi from '@/static/images/teams/femi.png';
import greta from '@/static/images/teams/greta.png';
import hana from '@/static/images/teams/hana.png';
import ivan from '@/static/images/teams/ivan.png';
import jamal from '@/static/images/teams/jamal.png';
import keiko from '@/static/images/teams/keiko.png';
import liam from '@/static/images/teams/liam.png';
import mina from '@/static/images/teams/mina.png';
import noor from '@/static/images/teams/noor.png';
import oskar from '@/static/images/teams/oskar.png';
import priya from '@/static/images/teams/priya.png';
import rafael from '@/static/images/teams/rafael.png';
import rosa from '@/static/images/teams/rosa.png';
import samuel from '@/static/images/teams/samuel.png';
import thandi from '@/static/images/teams/thandi.png';
import uma from '@/static/images/teams/uma.png';
import viktor from '@/static/images/teams/viktor.png';
import wen from '@/static/images/teams/wen.png';

/** None of these people exists. */
export const teamPortraits = {
  alma,
  bruno,
  chiara,
  daniel,
  elif,
  femi,
  greta,
  hana,
  ivan,
  jamal,
  keiko,
  liam,
  mina,
  noor,
  oskar,
  priya,
  rafael,
  rosa,
  samuel,
  thandi,
  uma,
  viktor,
  wen,
};

/**
 * The keys of the object above. They are identifiers for looking up an image, while the name that
 * the reader sees is a separate field in the chapter text.
 */
export type TeamPortrait = keyof typeof teamPortraits;
