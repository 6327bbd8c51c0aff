import { serveStatic } from '@hono/node-server/serve-static';

import { app } from '../backend/app';

// Adds the page that shows the developers' panel to the server of the built application.
app.get('/tool', serveStatic({ path: 'dist/tool/index.html' })).use('/_expo/*', serveStatic({ root: 'dist/tool' }));
