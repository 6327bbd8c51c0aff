import { setUpAttribution } from '@/platform/attribution';

setUpAttribution().catch((failure) => console.log('AppsFlyer Initialization Error:', failure));
