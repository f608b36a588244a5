# Shared by the commands in the root folder and those of the tools.

root=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1 DOTNET_CLI_UI_LANGUAGE=en
# Warnings stay unseen here, and behind a firewall that answers nothing, asking for advisories takes ten minutes.
export NuGetAudit=false

fail() {
  echo "$1" >&2
  exit 1
}

# usage: ends a command that was called wrongly with what its first lines say of it.
usage() {
  sed -n '2,/^[^#]/s/^# //p' "$0" >&2
  exit 2
}

# What pictures need, and a window of the game.
pictures=(libfontconfig.so.1=libfontconfig1)
window=("${pictures[@]}" libX11.so.6=libx11-6 libSM.so.6=libsm6 libICE.so.6=libice6 libXi.so.6=libxi6
  libXrandr.so.2=libxrandr2 libXcursor.so.1=libxcursor1 libXext.so.6=libxext6 libXss.so.1=libxss1)

# need LIBRARY=PACKAGE COMMAND=PACKAGE...: installs the Debian packages of what is missing. Call it once, with everything:
# where it may not install, it names them all.
need() {
  [ "$(uname)" = Linux ] || return 0
  local present pair missing=() as_root=()
  present=$(/sbin/ldconfig -p)
  for pair in "$@"; do
    [[ $pair == lib* && $present == *"${pair%=*}"* ]] || command -v "${pair%=*}" >/dev/null || missing+=("${pair#*=}")
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  [ "$(id -u)" = 0 ] || as_root=(sudo -n)
  if ! command -v apt-get >/dev/null || ! "${as_root[@]}" true 2>/dev/null; then
    fail "System packages are missing. As an administrator: apt-get install ${missing[*]}"
  fi
  echo "Installing ${missing[*]}"
  { "${as_root[@]}" apt-get update -qq &&
    "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -qq --no-install-recommends "${missing[@]}"; } >/dev/null ||
    fail "Could not install ${missing[*]}"
}

need_dotnet() {
  command -v dotnet >/dev/null || fail "The .NET 10 SDK is missing: https://dotnet.microsoft.com/download"
}

# build PROJECT FOLDER [COMMAND...]: builds a project into its folder under artifacts/bin, and runs the command there,
# unless nothing changed since.
build() {
  local stamp=$root/artifacts/bin/$2/built
  if [ -e "$stamp" ] &&
    [ -z "$(find "$root"/{src,content,tools,Directory.*} -newer "$stamp" -print -quit)" ]; then
    return
  fi
  need_dotnet
  echo "Building"
  mkdir -p "${stamp%/*}"
  touch "$stamp.new"
  local log
  # The rooms build one after the other anyway: a single process is the quickest.
  log=$(dotnet build "$root/$1" --configuration Release -maxCpuCount:1 -consoleLoggerParameters:ErrorsOnly 2>&1) || fail "$log"
  [ $# = 2 ] || "${stamp%/*}/${@:3}" || fail "Stopped."
  mv "$stamp.new" "$stamp"
}

# pack: builds the game and packs what it shows and knows.
pack() {
  build tools/packer/Packer.csproj Packer/release Packer
}
