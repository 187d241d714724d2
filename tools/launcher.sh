#!/bin/sh
# Starts Korvano from the folder that this file lies in, also through a link to it.
file=$(PATH=/usr/bin:/bin readlink -f -- "$0") || exit 1
exec "${file%/*}/bin/node" "${file%/*}/dist/main/main.js" "$@"
