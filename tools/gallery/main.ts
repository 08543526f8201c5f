import { serve } from '../serve';

await serve('gallery', 'The gallery');
