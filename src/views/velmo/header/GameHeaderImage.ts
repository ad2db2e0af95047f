/** The logo that leads from the game to the rest of the app. */
export { default as GameHeaderImage } from '@/views/velmo/static/images/quandrel-header.png';
