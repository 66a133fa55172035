export { type FindAllRequest, findAll, type TextChunk } from './findAll';
