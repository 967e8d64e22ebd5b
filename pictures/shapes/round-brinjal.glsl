void shape(vec3 p) {
  p.xy *= turned(.2);
  p.yz *= turned(-.15);
  p.y += .12;
  put(either(egg(p + vec3(0., .1, 0.), vec3(.62, .6, .6)), egg(p - vec3(0., .3, 0.), vec3(.38, .4, .38)), .25), vec3(.32, .1, .42), 1.4);
  // The calyx hugs the shoulders with five points.
  float a = atan(p.z, p.x), cap = abs(near) - .03;
  float edge = .42 + .12 * cos(a * 5. + 1.);
  put(max(cap, edge - p.y + .05) * .7, vec3(.42, .68, .24), .3);
  melt(rod(p, vec3(0., .66, 0.), vec3(.08, .94, 0.), .08, .07), vec3(.42, .68, .24), .08);
}
