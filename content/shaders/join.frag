uniform sampler2D source;
uniform sampler2D wide;
in vec2 at;
out vec4 color;

void main() {
    color = texture(source, at) * 0.5 + texture(wide, at) * 0.8;
}
