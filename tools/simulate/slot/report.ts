export { simulate } from '../lanegames/report';
