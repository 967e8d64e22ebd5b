void head(vec3 p, float r, vec3 its) {
  put(length(p) - r * .75, its * vec3(.85, .6, .5), 0.);
  if (near > length(p) - r * 1.15) {
    for (float i = 0.; i < 64.; i++) {
      float z = 1. - i / 64. * 1.25, flat_ = sqrt(1. - z * z), a = i * 2.4;
      vec3 way = vec3(cos(a) * flat_, sin(a) * flat_, z);
      vec3 q = p - way * r * .84;
      // A petal is wide across and thin along the way out from the middle.
      vec3 side = normalize(cross(way, vec3(.01, .02, 1.)));
      vec3 up = cross(side, way);
      vec3 own = vec3(dot(q, side), dot(q, up), dot(q, way)) / r;
      float petal = egg(own, vec3(.2, .07, .24)) + .012 * cos(own.x * 40.);
      put(petal * r * .8, mix(its * vec3(.95, .72, .6), its, smoothstep(-.1, .2, own.z)), .15);
    }
  }
}

void shape(vec3 p) {
  leaf(p, vec3(.2, -.3, -.3), 2.2, .0, .62, .13, deepGreen);
  leaf(p, vec3(-.3, .2, -.3), -.7, .0, .66, .13, deepGreen);
  leaf(p, vec3(-.3, -.2, -.3), -2.1, .0, .6, .13, green);
  head(p - vec3(.32, .34, -.2), .47, vec3(1., .8, .1));
  head(p - vec3(-.2, -.16, .3), .6, vec3(1., .55, .05));
}
