void fruit(vec3 p, float turn) {
  p.xy *= turned(turn);
  p.x -= .22 * p.y * p.y;
  float body = either(egg(p + vec3(0., .22, 0.), vec3(.28, .44, .28)), rod(p, vec3(0., .45, 0.), vec3(0., -.2, 0.), .17, .24), .15);
  put(body * .9, vec3(.36, .11, .46), 1.4);
  float a = atan(p.z, p.x), edge = .36 + .09 * cos(a * 5. + 1.);
  put(max(abs(body) - .025, edge - p.y) * .7, vec3(.42, .68, .24), .3);
  melt(rod(p, vec3(0., .58, 0.), vec3(.02, .84, 0.), .06, .055), vec3(.42, .68, .24), .08);
}

void shape(vec3 p) {
  fruit(p - vec3(-.22, .04, -.3), .28);
  fruit(p - vec3(.2, -.04, .2), .75);
}
