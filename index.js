require('./src/app/appEntry');
