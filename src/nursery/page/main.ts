/*
 * Starts the game from the page's boot data and gives the host two functions on the window, one to
 * switch the game on or off and one for the next move.
 */
import './olderStyles';
import '../../../generated/media/font.css';
import './style.css';
import './weekPlaces.css';
import { pageData } from '../../lib/page/data';
import type { NurseryBootData } from '../pageMessages';
import { play, type Play } from './play';

declare global {
  interface Window {
    tembariNurseryActive: (active: boolean) => void;
    tembariNextMove: Play['nextMove'];
  }
}

const boot = pageData<NurseryBootData>();
document.documentElement.lang = boot.language === 'en' ? 'en' : 'hi-Latn';
const game = play(document.querySelector('main')!, boot);

let hostActive = false;
/**
 * Both conditions must hold: showing the page again doesn't wake a game that the host has switched
 * off.
 */
const apply = () => game.setActive(hostActive && !document.hidden);

window.tembariNurseryActive = (active) => {
  hostActive = active;
  apply();
};
window.tembariNextMove = game.nextMove;
document.addEventListener('visibilitychange', apply);
