// Corners are already projected: x and y on the screen, and the distance to divide both by.
// Depth is the drawing order, in half steps, so that opaque pieces fit between the quads around them.
layout(location = 0) in vec3 place;
layout(location = 1) in vec2 texel;
layout(location = 2) in vec4 multiply;
layout(location = 3) in vec4 add;
layout(location = 4) in vec4 traits;

out vec2 at;
out vec4 factor;
out vec3 extra;
flat out vec3 kind;

void main() {
#ifdef SOLID
    float order = 2.0 * (traits.w * 255.0 * 256.0 + add.a * 255.0);
#else
    float order = float(gl_VertexID >> 2) * 2.0 + 1.0;
#endif
    gl_Position = vec4(place.xy, place.z * max(1.0 - order / 65536.0, -1.0), place.z);
    // The coordinates count in steps of 1/65536, so that pictures begin at whole pixels.
    at = texel * (65535.0 / 65536.0);
    factor = multiply * 4.0;
    extra = add.rgb;
    kind = vec3(traits.x * 255.0, traits.yz);
}
