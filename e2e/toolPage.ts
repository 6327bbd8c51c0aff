import { serveStatic } from '@hono/node-server/serve-static';

import { app } from '../backend/app';

// The host of the developers' panel stands beside the application, whose own server answers whatever is left.
app.get('/tool', serveStatic({ path: 'dist/tool/index.html' })).use('/_expo/*', serveStatic({ root: 'dist/tool' }));
