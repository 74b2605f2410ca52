// Alpha holds how much a pixel glows. Four samples prevent small details such as eyes from flickering.
uniform sampler2D source;
in vec2 at;
out vec4 color;

vec3 shine(vec2 offset) {
    vec4 world = texture(source, at + offset / vec2(textureSize(source, 0)));
    return world.rgb * world.a;
}

void main() {
    color = vec4((shine(vec2(-1.0, -1.0)) + shine(vec2(1.0, -1.0)) + shine(vec2(-1.0, 1.0)) + shine(vec2(1.0, 1.0))) * 0.25, 1.0);
}
