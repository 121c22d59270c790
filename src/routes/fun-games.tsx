export { FunGamesScreen as default } from '../home/funGames/FunGamesScreen';
